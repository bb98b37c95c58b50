/// <summary>Shows an instruction some time after it was switched on.</summary>
public class HintUpdateUtility : Component
{
    /// <summary>The instruction, if above 0.</summary>
    public int hintToUpdate;

    /// <summary>Holds the instructions there.</summary>
    public bool alterContextUpdation;

    public float waitBeforeHintUpdation;

    protected override void OnEnabled() => Later(nameof(UpdateHint), waitBeforeHintUpdation);

    public void UpdateHint()
    {
        if (hintToUpdate > 0)
            Show(hintToUpdate);
        if (alterContextUpdation && GameManager.Instance is { } hub)
            hub.canUpdateContext = false;
    }

    internal static void Show(int index)
    {
        var hub = GameManager.Instance;
        hub?.mhud?.instructionManager?.ShowNextInstruction(index);
        if (hub?.levelSpawner?.currentLevelObject?.contextQueue is { } queue && queue.Exists())
            queue.RevealInstruction(index);
    }
}
