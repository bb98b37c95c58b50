/// <summary>Marks what the level's photo on the objective screen shows. The photo is taken from in front of this object.</summary>
public class LevelPicture : Component
{
    /// <summary>The text under the photo.</summary>
    public string caption = "";

    /// <summary>The photo on the objective screen must show everything within this many metres of this object.</summary>
    public float radius = 0.8f;
}
