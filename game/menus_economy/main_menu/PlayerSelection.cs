/// <summary>The choice between Jory and Welna. The child that is tapped steps onto the stage, and becomes the player's character.</summary>
public class PlayerSelection : Component
{
    /// <summary>
    /// Used only in the names of the logged events. The order must match characterModels, since the
    /// same index picks from both.
    /// </summary>
    static readonly string[] names = ["Boy", "Girl"];

    public SceneObject[] characterModels = [];

    [Beside(nameof(characterModels))]
    public SceneObject[] selectionImages = [];

    /// <summary>The menu's own screens, which are shown again when the player leaves this page.</summary>
    public SceneObject[] mainCanvases = [];

    [Required]
    public SceneObject playerSelectionCanvas = null!;

    [Required]
    public Button leftBtn = null!,
        rightBtn = null!;

    public int playerSelectedIndex;

    protected override void OnEnabled()
    {
        // The saved index may not fit the models: with two of them, a saved 5 becomes 1. An empty
        // characterModels would make Clamp throw.
        playerSelectedIndex = Math.Clamp(PreferenceManager.CurrentCharacterIndex, 0, characterModels.Length - 1);
        ActivateSelectedCharacter();
    }

    public void PlayerSelected(int index)
    {
        // The arrows pass on the neighbouring index unchecked, so -1 or the length can arrive
        // here. Such a tap changes nothing and isn't logged.
        if (index < 0 || index >= characterModels.Length)
            return;
        Constant.LogDesignEvent("MainMenu:PlayerSelectionScreen:PlayerTap:" + names[index]);
        Economy.Click();
        // The choice is saved with the tap itself, so leaving the page has nothing left to save.
        PreferenceManager.CurrentCharacterIndex = playerSelectedIndex = index;
        ActivateSelectedCharacter();
    }

    public void LeftBtnPressed() => PlayerSelected(playerSelectedIndex - 1);

    public void RightBtnPressed() => PlayerSelected(playerSelectedIndex + 1);

    public void ActivateSelectedCharacter()
    {
        for (var i = 0; i < characterModels.Length; i++)
            characterModels[i].Active = i == playerSelectedIndex;
        ActivateSelectionImage();
    }

    public void ActivateSelectionImage()
    {
        for (var i = 0; i < selectionImages.Length; i++)
            selectionImages[i].Active = i == playerSelectedIndex;
        // Each arrow is usable only while there is a neighbour on its side. With two children,
        // index 0 leaves just the right one usable, and index 1 just the left.
        leftBtn.IsUsable = playerSelectedIndex > 0;
        rightBtn.IsUsable = playerSelectedIndex < characterModels.Length - 1;
    }

    public void PlayerSelectionBackPressed()
    {
        Constant.LogDesignEvent("MainMenu:PlayerSelectionScreen:Hide");
        Constant.LogDesignEvent("MainMenu:PlayerSelectionScreen:PlayerSelected:" + names[playerSelectedIndex]);
        Economy.Click();
        playerSelectionCanvas.Active = false;
        mainCanvases.Switch(true);
        // The menu reads the saved index again here, so its face picture and figure match the
        // choice made on this page.
        MainMenu.Instance!.ShowChosenCharacter();
    }
}
