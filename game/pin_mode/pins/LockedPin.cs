namespace PullTheString;

/// <summary>A pin in the older puzzles. It comes out only after another pin has been pulled.</summary>
public class LockedPin : MainPlatform
{
    public override void PointerClicked()
    {
        if (hasDependentCharacters)
            playAnimation();
        if (!hasDependentPin || !dependentPin!.isOpen)
            return;
        PullOut();
        isOpen = true;
    }
}
