import "./demo/entry";
