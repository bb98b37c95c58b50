/// <summary>Where a lesson's message is shown. The first value is the instruction line, and the last one the store.
/// The others are the numbers of the HUD's panels, counted from 1.</summary>
public enum InstructionMode
{
    INSTRUCTION_MESSAGE,
    JOYSTICK_MESSAGE,
    INTERACTABLE_BUTTON_MESSAGE,
    INVENTORY_BUTTON_MESSAGE,
    SIMPLE_MESSAGE,
    HINTS_MESSAGE,
    HINT_PANEL_MESSAGE,
    ENERGY_REFIL_MESSAGE,
    STORE_ENERGY_MESSAGE,
}

/// <summary>One of the panels that show the lessons' messages.</summary>
public class InstructionBox
{
    public SceneObject? instructionBox;
    public Label? instructionText;
    public InstructionMode instructionMode;
}
