import AntDesign from "../../assets/fonts/AntDesign.ttf";
import FontAwesome5 from "../../assets/fonts/FontAwesome5.ttf";
import Foundation from "../../assets/fonts/Foundation.ttf";
import Ionicons from "../../assets/fonts/Ionicons.ttf";
import MaterialCommunityIcons from "../../assets/fonts/MaterialCommunityIcons.ttf";

export const fontFiles = {
  AntDesign,
  FontAwesome5,
  Foundation,
  Ionicons,
  MaterialCommunityIcons,
};
