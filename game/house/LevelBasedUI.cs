/// <summary>A full-screen panel of a level, such as a laptop or a safe.</summary>
public class LevelBasedUI : Component
{
    /// <summary>A player who escaped the teacher finds it open again.</summary>
    public bool enableAgainOnRevive;
}
