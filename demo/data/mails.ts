import { texts } from "./texts";

/** Subjects of the e-mails that the platform sends; the text is the code, password or link itself. */
export const subjects = {
  code: texts("Votre code de connexion", "Uw aanmeldcode", "Your sign-in code"),
  password: texts("Votre nouveau mot de passe", "Uw nieuwe wachtwoord", "Your new password"),
  confirmation: texts(
    "Confirmez votre adresse e-mail",
    "Bevestig uw e-mailadres",
    "Confirm your e-mail address",
  ),
};

/** What the link in the last of them opens. */
export const confirmed = {
  title: texts("Merci !", "Dank u!", "Thank you!"),
  content: texts(
    "Votre adresse est confirmée. Vous pouvez retourner dans l’application et vous connecter.",
    "Uw adres is bevestigd. U kunt terug naar de app gaan en u aanmelden.",
    "Your address is confirmed. You can go back to the app and sign in.",
  ),
};
