namespace Gloomhall_5;

/// <summary>The line that tells the player what to do next.</summary>
public class InstructionsManager : Component
{
    public Label? instructionsText;

    /// <summary>The level's instructions, one after the other.</summary>
    public List<string> instructions = [];

    /// <summary>Two looks of the picture beside the line: while it is typed, and after.</summary>
    public SceneObject? InstructionLogo, InstructionLogo1;

    public void ShowCurrentInstruction()
    {
        if (instructionsText.Exists() && Constant.InstructionsCount < instructions.Count)
            instructionsText.Text = instructions[Constant.InstructionsCount];
    }

    /// <summary>Goes on to an instruction; nothing happens when it is shown already or the level holds the line.</summary>
    public void ShowNextInstruction(int index)
    {
        if (GameManager.Instance is not { canUpdateContext: true } || index != 0 && index == Constant.InstructionsCount) return;
        if (index > 0) Constant.LogDesignEvent($"GamePlay:EP{Constant.currentEpisode}:Level{Constant.CurrLevel}:Step{index}_Done");
        Constant.previousInstructionIndex = Constant.InstructionsCount;
        Constant.InstructionsCount = Math.Clamp(index, 0, Math.Max(0, instructions.Count - 1));
        ShowCurrentInstruction();
    }
}
