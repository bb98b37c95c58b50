namespace PullTheString;

/// <summary>Chooses the room of her house that is seen behind the puzzles.</summary>
sealed class RoomPicker : PopupBase
{
    public void Choose(int room)
    {
        SoundsManager.Click();
        Utilities.currentHouseBG = room;
        World.Find<ChangeHouseBG>()!.ChangeBG();
        OnBackButtonPressed();
    }
}
