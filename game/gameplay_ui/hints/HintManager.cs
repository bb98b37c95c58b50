/// <summary>Sells the level's hints for stars.</summary>
public class HintManager : Component
{
    /// <summary>One group for each instruction.</summary>
    public List<ContextualHints> contexualHints = [];
}
