/// <summary>Leads the player to what he needs next.</summary>
public class FootstepsGuideManager : Component
{
    public static FootstepsGuideManager? instance { get => field.IfExists(); private set; }

    protected override void OnWake() => instance = this;

    /// <summary>Readies the guide once the level's targets are known.</summary>
    public void CallInit() { }
}
