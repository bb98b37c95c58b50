// What moves a level's instructions on: something that appears, or a place that the player comes to.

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
        if (hintToUpdate > 0) Show(hintToUpdate);
        if (alterContextUpdation && GameManager.Instance is { } hub) hub.canUpdateContext = false;
    }

    internal static void Show(int index)
    {
        var hub = GameManager.Instance;
        hub?.mhud?.instructionManager?.ShowNextInstruction(index);
        if (hub?.levelSpawner?.currentLevelObject?.contextQueue is { } queue && queue.Exists()) queue.RevealInstruction(index);
    }
}

/// <summary>Shows an instruction when the player comes here.</summary>
public class UpdateHintOnPlayerTrigger : Component
{
    public int HintIndex;

    /// <summary>Only the first time.</summary>
    public bool disableTrigger = true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        HintUpdateUtility.Show(HintIndex);
        if (disableTrigger && Get<BoxCollider>() is { } volume) volume.Enabled = false;
    }
}

/// <summary>Levels carry it as a mark.</summary>
public class HintUpdateOnTrigger : Component;
