/// <summary>Marks the place that the level's photo on the objective screen shows, seen from the front.</summary>
public class LevelPicture : Component
{
    /// <summary>The text under the photo.</summary>
    public string caption = "";

    /// <summary>How many metres around the place the photo must show.</summary>
    public float radius = 0.8f;
}
