namespace PullTheString;

/// <summary>An older pin that only comes out after another one.</summary>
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
