/// <summary>Holds instructions back until those they depend on were shown.</summary>
public class ContextsQueue : Component
{
    public void RevealInstruction(int index) => HUD.Instance?.instructionManager?.ShowNextInstruction(index);
}
