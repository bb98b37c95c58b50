namespace PullTheString;

/// <summary>A board that slides out whenever it is tapped. Nothing can lock it.</summary>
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
