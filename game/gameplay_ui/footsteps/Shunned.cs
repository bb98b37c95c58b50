/// <summary>Marks a danger, such as a guard dog. Footprints lead round the object's collider.</summary>
public class Shunned : Component { }
