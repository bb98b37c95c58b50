namespace PullTheString;

/// <summary>A board that always comes out when it is tapped.</summary>
public class Plank : MainPlatform
{
    public override void PointerClicked()
    {
        if (hasDependentCharacters)
            playAnimation();
        PullOut();
        isOpen = true;
    }
}
