/// <summary>Footprints lead round this object's collider, because it is dangerous to step inside, as with a guard dog.</summary>
public class Shunned : Component { }
