using static InLevel;

/// <summary>An instruction that waits until others have been shown.</summary>
public class ContextEntity
{
    public int ContextIndex;

    /// <summary>The instructions that must be shown first.</summary>
    public List<int> backLogDependencyHints = [];
}

/// <summary>Holds a level's instructions back until the ones they depend on have been shown.</summary>
public class ContextsQueue : Component
{
    /// <summary>Stands for "no instruction depends on this one".</summary>
    const int None = -100;

    public List<ContextEntity> contextEntities = [];

    /// <summary>All instructions that have been shown, and those that were asked for too early.</summary>
    [Fresh]
    public List<int> revealedInstructions = [],
        queuedInstructions = [];

    protected override void OnStart()
    {
        if (Hub.levelSpawner.currentLevelObject is { } level)
            level.contextQueue = this;
    }

    /// <summary>Shows an instruction. If another one was waiting for it, shows that one instead.
    /// An instruction that must still wait for others is queued.</summary>
    public void RevealInstruction(int index)
    {
        if (HasDependencyQueuedInstruction(index) && !AreDependencyInstructionsRevealed(index))
        {
            QueueCachedInstructions(index);
            return;
        }
        var isLinked = IsGivenInstructionLinkedWithQueue(index, out var waiting, out var hasWaited);
        QueueRevealedInstructions(index);
        if (isLinked && hasWaited)
            QueueRevealedInstructions(index = waiting);
        Show(index);
    }

    public void PopAndShowInstruction(int instructionIndex)
    {
        queuedInstructions.Remove(instructionIndex);
        Show(instructionIndex);
    }

    static void Show(int index) => Hub.mhud.instructionManager.ShowNextInstruction(index);

    public bool CheckIsInstructionRevealed(int instructionIndex) => revealedInstructions.Contains(instructionIndex);

    public bool IsInstructionInCache(int index) => queuedInstructions.Contains(index);

    public void QueueCachedInstructions(int index) => queuedInstructions.Add(index);

    public void QueueRevealedInstructions(int index) => revealedInstructions.Add(index);

    public bool HasDependencyQueuedInstruction(int index) => Entity(index) is { backLogDependencyHints.Count: > 0 };

    public bool AreDependencyInstructionsRevealed(int index) =>
        Entity(index) is not { } entity || entity.backLogDependencyHints.TrueForAll(CheckIsInstructionRevealed);

    ContextEntity? Entity(int index) => contextEntities.Find(e => e.ContextIndex == index);

    /// <summary>Finds the last instruction that depends on this one.</summary>
    public bool IsGivenInstructionLinkedWithQueue(int instructionIndex, out int queuedInstruction, out bool isLinkedHintCached)
    {
        var linked = contextEntities.FindLast(e => e.backLogDependencyHints.Contains(instructionIndex));
        queuedInstruction = linked?.ContextIndex ?? None;
        isLinkedHintCached = linked != null && IsInstructionInCache(queuedInstruction);
        return linked != null;
    }
}
