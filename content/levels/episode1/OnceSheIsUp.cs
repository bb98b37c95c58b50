using static InLevel;

namespace Content.Levels;

/// <summary>Switches its mark on once she has left the cellar, whether she walked up the stairs or a catch has put her elsewhere.</summary>
public class OnceSheIsUp : Component
{
    const float TopOfTheStairs = -0.2f;

    [Required]
    public SceneObject mark = null!;

    protected override void OnFrame()
    {
        if (Hub.neighbor.Position.Y > TopOfTheStairs)
            mark.Active = true;
    }
}
