using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Washing that can be pulled off the line; whatever is hidden in it drops out.</summary>
public class Clothes : Component
{
    [Required]
    public SceneObject clothesToTurnOn = null!;

    [Required]
    public SimpleDynamicPlacer dynamicObject = null!;

    public AudioClip? rustle;

    public void RemoveClothes()
    {
        Board.Play(rustle);
        Object.Active = false;
        clothesToTurnOn.Active = true;
        dynamicObject.Free();
    }
}
