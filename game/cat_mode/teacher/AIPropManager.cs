namespace Whiskrun;

public enum Props
{
    WateringCan,
    CoffeeMug,
}

/// <summary>What she holds in her hand at some stops on her round.</summary>
public class AIPropManager : Component
{
    [Required]
    public SceneObject wateringCan = null!,
        coffeeMug = null!;

    public void SetPropStatus(Props prop, bool isShown) => (prop == Props.WateringCan ? wateringCan : coffeeMug).Active = isShown;
}
