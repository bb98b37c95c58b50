/// <summary>Keeps the teacher's whole head in the small picture of her on the HUD, seen from the side that her task asks for.</summary>
public class SmallView : Component
{
    [Required]
    public Viewfinder finder = null!;

    [Required]
    public SceneObject she = null!;

    readonly Shot shot = new() { travels = true, room = 1.12f };
    float side = float.NaN,
        facing;
    int state;
    float cutsAt = float.MaxValue;

    Camera Camera => field ??= Get<Camera>()!;
    Animator Body => field ??= she.InChildren<Animator>()!;

    protected override void OnEnabled() => side = float.NaN;

    protected override void OnFrame()
    {
        const float SettlesIn = 1;
        // Finding a view takes time, so it is skipped while nobody sees the picture.
        if (!Camera.Enabled || Camera.Target is { WasDrawn: false } && !Photographer.IsWatching)
            return;
        var wanted = Turn.Signed(Object.Parent!.LocalAngles.Y - 180);
        if ((int)Body.Get("State") is var now && now != state)
        {
            state = now;
            cutsAt = Time.Now + SettlesIn;
        }
        if (wanted == side && MathF.Abs(Turn.Signed(she.Angles.Y - facing)) < 100 && Time.Now < cutsAt)
            return;
        if (Time.Now >= cutsAt)
            cutsAt = float.MaxValue;
        side = wanted;
        facing = she.Angles.Y;
        shot.from = Math.Clamp(wanted, -60, 60);
        finder.Show(shot, she);
    }
}
