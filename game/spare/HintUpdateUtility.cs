using static InLevel;

/// <summary>Shows an instruction some time after this object is switched on.</summary>
[Spare("LevelSteps shows the instruction of the first step that isn't done")]
public class HintUpdateUtility : Component
{
    /// <summary>The index of the instruction to show; ignored unless above 0.</summary>
    public int hintToUpdate;

    /// <summary>If true, no further instruction is shown after this one.</summary>
    public bool alterContextUpdation;

    public float waitBeforeHintUpdation;

    protected override void OnEnabled() => Later(nameof(UpdateHint), waitBeforeHintUpdation);

    public void UpdateHint()
    {
        if (hintToUpdate > 0)
            Show(hintToUpdate);
        if (alterContextUpdation)
            Hub.canUpdateContext = false;
    }

    internal static void Show(int index)
    {
        Hub.mhud.instructionManager.ShowNextInstruction(index);
        if (Hub.levelSpawner.currentLevelObject?.contextQueue is { } queue && queue.Exists())
            queue.RevealInstruction(index);
    }
}
