using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The small picture of her face, so that the cat sees what it has done from anywhere in the house.</summary>
public class SecondaryCam : Component
{
    [Required]
    public Viewfinder cam = null!;

    protected override void OnEnabled()
    {
        cam.Object.Active = true;
        cam.Show(
            new()
            {
                framing = Framing.Close,
                from = 15,
                above = 2,
                travels = true,
            },
            Hub.teacher
        );
    }

    protected override void OnDisabled() => cam.Object.Active = false;
}
