/// <summary>Leads the player to what he needs next.</summary>
public class FootstepsGuideManager : Component
{
    public static FootstepsGuideManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Which of the level's targets it leads to.</summary>
    public int footstepCounter;

    protected override void OnWake() => instance = this;

    /// <summary>Readies the guide once the level's targets are known.</summary>
    public void CallInit() => initialization();

    public virtual void initialization() { }

    /// <summary>The player used something; if the guide led there, it goes on to its next target.</summary>
    public virtual void DisableUsedFootsteps(bool isLevelItem, SceneObject? target) { }
}
