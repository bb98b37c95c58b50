/// <summary>Footprints lead round this thing's collider, because anyone who steps in there is bitten, heard or lost.</summary>
public class Shunned : Component { }
