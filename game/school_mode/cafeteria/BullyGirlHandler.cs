/// <summary>One of the bully's admirers. When food begins to fly, she runs.</summary>
public class BullyGirlHandler : Component
{
    public SceneObject? heartTrail;

    [Required]
    public SceneObject runPoint = null!;

    public void ActivateHeartTrail() => heartTrail.Switch(true);

    public void DeActivateHeartTrail() => heartTrail.Switch(false);

    public void MakeBullyGirlRun()
    {
        DeActivateHeartTrail();
        Get<Animator>()!.Trigger("GoAway");
        Get<Agent>()!.Destination = runPoint.Position;
        Later(nameof(Vanish), 4);
    }

    void Vanish() => Object.Active = false;
}
