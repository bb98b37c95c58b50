using static InLevel;

namespace Gloomhall_5;

/// <summary>The line that tells the player what to do next.
/// A new instruction is first shown large, and after a while shrinks to its usual place.</summary>
public class InstructionsManager : Component
{
    static readonly Vector3 place = new(21.14f, -0.21f, 0),
        hintPlace = new(21.14f, -72, 0);

    /// A new instruction is first shown enlarged, and a little below its place, for `LargeSeconds`.
    /// Its hint moves down to make room.
    const float LargeScale = 1.5f,
        LargeHeight = -64,
        HintBelowLarge = -154,
        LargeSeconds = 3;

    /// <summary>Seconds for a whole instruction to be typed.</summary>
    public float hintTime = 1;

    [Required]
    public Label instructionsText = null!;

    /// <summary>The text of a revealed hint, shown below the instruction.</summary>
    [Required]
    public Label hintText = null!;

    public List<string> instructions = [];

    /// <summary>The picture beside an instruction that is being typed, and the one that is shown after that.</summary>
    [Required]
    public SceneObject InstructionLogo = null!,
        InstructionLogo1 = null!;

    bool makesRoom;

    protected override void OnStart() => Constant.HintCount = 0;

    /// <summary>Moves on to an instruction. Does nothing if it is already shown, or while the level freezes the instructions.</summary>
    /// <returns>False if the level has no such instruction; the line then keeps its text.</returns>
    public bool ShowNextInstruction(int index)
    {
        if (!Hub.canUpdateContext || index != 0 && index == Constant.InstructionsCount)
            return true;
        Constant.previousInstructionIndex = Constant.InstructionsCount;
        if (index > 0)
        {
            ShowLogo(isTyped: false);
            Constant.LogDesignEvent($"GamePlay:EP{Constant.currentEpisode}:Level{Constant.CurrLevel}:Step{index}_Done");
        }
        Constant.InstructionsCount = index;
        ShowHint("");
        if (index >= instructions.Count)
        {
            Log.Error($"Exception at instructions: there is no step {index}, only {instructions.Count}");
            return false;
        }
        ShowTextAtInstruction(instructions[index]);
        return true;
    }

    /// <summary>Shows the current instruction at once, without typing it. If there is none, the line stays as it is.</summary>
    public void ShowCurrentInstruction()
    {
        if (Constant.InstructionsCount < instructions.Count)
            instructionsText.Text = instructions[Constant.InstructionsCount];
    }

    public void ShowTextAtInstruction(string text)
    {
        instructionsText.Text = "";
        StopAll();
        Run(DrawTheEye(instructionsText.Object, hintText.Object));
        Run(UtilityMethods.TypeProceduralText(instructionsText, text, hintTime));
    }

    public void ShowHint(string text) => hintText.Text = text;

    public void ShowTextInstant(string text) => ChangeInstructionText(text);

    public void ChangeInstructionText(string text) => instructionsText.Text = text;

    public void SetInstructions(List<string> all) => instructions = all;

    /// <summary>Changes an instruction when part of its step is done, so that it says what is left to do.</summary>
    public void Reword(int index, string text)
    {
        if (instructions[index] == text)
            return;
        // Changes a copy, because the list itself belongs to the level's template.
        instructions = [.. instructions];
        instructions[index] = text;
        if (index == Constant.InstructionsCount)
            ShowTextAtInstruction(text);
    }

    /// <summary>Moves a new instruction, which is still large, to its place early, so that the player sees what is behind it.</summary>
    public void MakeRoom() => makesRoom = true;

    internal void ShowLogo(bool isTyped)
    {
        InstructionLogo.Active = !isTyped;
        InstructionLogo1.Active = isTyped;
    }

    IEnumerator<Wait> DrawTheEye(SceneObject line, SceneObject hint)
    {
        Tween.Stop(line);
        Tween.Stop(hint);
        hint.LocalPosition = hintPlace with { Y = HintBelowLarge };
        line.LocalPosition = place with { Y = LargeHeight };
        line.LocalScale = new(LargeScale);
        makesRoom = false;
        for (var until = Time.Now + LargeSeconds; Time.Now < until && !makesRoom; )
            yield return Wait.Seconds(0.1f);
        Tween.Move(line, place, new() { Local = true });
        Tween.Move(hint, hintPlace, new() { Local = true });
        Tween.Scale(line, Vector3.One);
    }
}
