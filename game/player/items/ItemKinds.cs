/// <summary>What kind of thing an item is. The teacher ignores items marked <see cref="NONE"/>;
/// the other kinds are only notes for level builders.</summary>
public enum ItemType
{
    NONE = -1,
    EATABLE = 1,
    TRAP,
    UTILITY,
    OPENABLE,
    DISTRACTOR,
    DistractorBySound,
}

public enum ItemHoldingType
{
    SINGLE_HAND,
    DOUBLE_HAND,
}

/// <summary>The tools that the teacher can throw back.</summary>
public enum ThrowableItemType
{
    none,
    Hammer,
    Crowbar,
    cutter,
}
