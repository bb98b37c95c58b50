/// <summary>What kind of thing an item is. She overlooks a <see cref="NONE"/>; the others are notes for whoever builds a level.</summary>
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
