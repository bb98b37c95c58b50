namespace PullTheString;

/// <summary>An older pin that comes out only after another one.</summary>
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
