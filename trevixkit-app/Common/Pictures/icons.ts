import ArrowLeft from "lucide-react-native/icons/arrow-left";
import ArrowRight from "lucide-react-native/icons/arrow-right";
import CalendarCheck from "lucide-react-native/icons/calendar-check";
import Camera from "lucide-react-native/icons/camera";
import Car from "lucide-react-native/icons/car";
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import CircleAlert from "lucide-react-native/icons/circle-alert";
import CircleCheck from "lucide-react-native/icons/circle-check";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import CircleStar from "lucide-react-native/icons/circle-star";
import CircleX from "lucide-react-native/icons/circle-x";
import Eye from "lucide-react-native/icons/eye";
import EyeOff from "lucide-react-native/icons/eye-off";
import Gift from "lucide-react-native/icons/gift";
import HandCoins from "lucide-react-native/icons/hand-coins";
import Heart from "lucide-react-native/icons/heart";
import History from "lucide-react-native/icons/history";
import House from "lucide-react-native/icons/house";
import IdCard from "lucide-react-native/icons/id-card";
import Inbox from "lucide-react-native/icons/inbox";
import Info from "lucide-react-native/icons/info";
import Keyboard from "lucide-react-native/icons/keyboard";
import List from "lucide-react-native/icons/list";
import LocateFixed from "lucide-react-native/icons/locate-fixed";
import Lock from "lucide-react-native/icons/lock";
import LogOut from "lucide-react-native/icons/log-out";
import Mail from "lucide-react-native/icons/mail";
import MapIcon from "lucide-react-native/icons/map";
import MapPin from "lucide-react-native/icons/map-pin";
import Minus from "lucide-react-native/icons/minus";
import Navigation from "lucide-react-native/icons/navigation";
import Newspaper from "lucide-react-native/icons/newspaper";
import PackageOpen from "lucide-react-native/icons/package-open";
import PawPrint from "lucide-react-native/icons/paw-print";
import Phone from "lucide-react-native/icons/phone";
import Plus from "lucide-react-native/icons/plus";
import QrCode from "lucide-react-native/icons/qr-code";
import ReceiptText from "lucide-react-native/icons/receipt-text";
import Repeat from "lucide-react-native/icons/repeat";
import ScrollText from "lucide-react-native/icons/scroll-text";
import Search from "lucide-react-native/icons/search";
import Settings from "lucide-react-native/icons/settings";
import ShieldCheck from "lucide-react-native/icons/shield-check";
import ShoppingBag from "lucide-react-native/icons/shopping-bag";
import ShoppingBasket from "lucide-react-native/icons/shopping-basket";
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import SquarePen from "lucide-react-native/icons/square-pen";
import Star from "lucide-react-native/icons/star";
import Store from "lucide-react-native/icons/store";
import TextCursorInput from "lucide-react-native/icons/text-cursor-input";
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import TicketPercent from "lucide-react-native/icons/ticket-percent";
import Trash2 from "lucide-react-native/icons/trash-2";
import Trees from "lucide-react-native/icons/trees";
import Trophy from "lucide-react-native/icons/trophy";
import UserRound from "lucide-react-native/icons/user-round";
import UserRoundPen from "lucide-react-native/icons/user-round-pen";
import UserRoundX from "lucide-react-native/icons/user-round-x";
import Utensils from "lucide-react-native/icons/utensils";
import X from "lucide-react-native/icons/x";

/** A file of their own, which runs when the first of them is drawn and not with the registries at the start. */
export const icons = {
  ArrowLeft,
  ArrowRight,
  CalendarCheck,
  Camera,
  Car,
  Check,
  ChevronDown,
  ChevronRight,
  ChevronUp,
  CircleAlert,
  CircleCheck,
  CircleQuestionMark,
  CircleStar,
  CircleX,
  Eye,
  EyeOff,
  Gift,
  HandCoins,
  Heart,
  History,
  House,
  IdCard,
  Inbox,
  Info,
  Keyboard,
  List,
  LocateFixed,
  Lock,
  LogOut,
  Mail,
  MapIcon,
  MapPin,
  Minus,
  Navigation,
  Newspaper,
  PackageOpen,
  PawPrint,
  Phone,
  Plus,
  QrCode,
  ReceiptText,
  Repeat,
  ScrollText,
  Search,
  Settings,
  ShieldCheck,
  ShoppingBag,
  ShoppingBasket,
  SlidersHorizontal,
  SquarePen,
  Star,
  Store,
  TextCursorInput,
  ThumbsDown,
  ThumbsUp,
  TicketPercent,
  Trash2,
  Trees,
  Trophy,
  UserRound,
  UserRoundPen,
  UserRoundX,
  Utensils,
  X,
};
