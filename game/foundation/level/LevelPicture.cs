/// <summary>What the photo on the objective screen shows of its level: this place, from the front.</summary>
public class LevelPicture : Component
{
    /// <summary>Written under it.</summary>
    public string caption = "";

    /// <summary>Metres around the place that must be in it.</summary>
    public float radius = 0.8f;
}
