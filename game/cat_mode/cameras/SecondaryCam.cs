using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The small picture of her face, so that the player can see her reaction from anywhere in the house.</summary>
public class SecondaryCam : Component
{
    [Required]
    public Viewfinder cam = null!;

    readonly Shot shot = new()
    {
        framing = Framing.Close,
        from = 15,
        above = 2,
        travels = true,
    };

    protected override void OnEnabled()
    {
        // Starts the camera in front of her face. One step later it finds a better position.
        var before = Hub.teacher.ToWorldPoint(new(0, 1.7f, 1.2f));
        cam.Object.MoveTo(before, Turn.Towards(-Hub.teacher.Forward));
        cam.Object.Active = true;
        Run(KeepsBeforeHer());
    }

    IEnumerator<Wait> KeepsBeforeHer()
    {
        cam.Show(shot, Hub.teacher);
        while (true)
        {
            yield return Wait.Seconds(0.6f);
            if (Vector3.Dot(cam.Object.Forward, Hub.teacher.Forward) > -0.3f)
                cam.Show(shot, Hub.teacher);
        }
    }

    protected override void OnDisabled() => cam.Object.Active = false;
}
