/// <summary>The blow at one hole: the hammer comes down, with stars if it hits the teacher and a cross if it hits anybody else.</summary>
public class HammerController : Component
{
    const float Seconds = 0.5f;

    /// <summary>Shown while the hammer is at this hole.</summary>
    [Required]
    public SceneObject miniGameHammer = null!;

    /// <summary>The effect for a wrong hit, and the one for a hit on her.</summary>
    public SceneObject[] hitEffects = [];

    public void ActivateHammer(int effectNo)
    {
        miniGameHammer.Active = hitEffects[effectNo].Active = true;
        Later(nameof(HideHammer), Seconds);
    }

    void HideHammer() => miniGameHammer.Active = false;

    protected override void OnDisabled() => hitEffects.Switch(false);
}
