namespace PullTheString;

/// <summary>A board that comes out whenever it is tapped.</summary>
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
