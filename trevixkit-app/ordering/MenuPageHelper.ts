/** The category that the menu shows. Pages that open the menu choose with it where it opens. */
export class MenuPageHelper {
  private static _currentPage = 0;

  static init() {
    MenuPageHelper._currentPage = 0;
  }

  static setCurrentPage(page: number) {
    MenuPageHelper._currentPage = page;
  }

  static getCurrentPage() {
    return MenuPageHelper._currentPage;
  }
}
