using static InLevel;

/// <summary>An instruction that waits for others.</summary>
public class ContextEntity
{
    public int ContextIndex;

    /// <summary>The instructions that must have been shown before.</summary>
    public List<int> backLogDependencyHints = [];
}

/// <summary>Holds a level's instructions back until those they depend on were shown.</summary>
public class ContextsQueue : Component
{
    /// <summary>What a step is linked with when nothing waits for it.</summary>
    const int None = -100;

    public List<ContextEntity> contextEntities = [];

    /// <summary>All instructions that were shown, and those that were asked for too early.</summary>
    [Fresh]
    public List<int> revealedInstructions = [],
        queuedInstructions = [];

    protected override void OnStart()
    {
        if (Hub.levelSpawner.currentLevelObject is { } level)
            level.contextQueue = this;
    }

    /// <summary>Shows an instruction, or the one that waited for it. If it has to wait itself, nothing is shown.</summary>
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
