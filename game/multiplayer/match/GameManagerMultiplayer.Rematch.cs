using static CentralVariables;

/// The rematch, with the same roles. One player invites, the other answers, and both pay again.
public partial class GameManagerMultiplayer
{
    const float AnswerSeconds = 15;

    /// True if this player has asked for a rematch and has no answer yet.
    bool hasInvited;

    public static bool HasOpponentGone => !isLocalMultiplayer && Network.PlayerCount < PhotonConnectionManager.PlayersInRoom;

    public void ReplayClicked()
    {
        if (isLocalMultiplayer)
        {
            InvitePopupOkPressed();
            return;
        }
        if (HasOpponentGone)
        {
            RematchDeclined();
            return;
        }
        hasInvited = true;
        CommonMethods.Call_RPC(View, nameof(ReplayConfirmationPopup), Recipients.Others);
        Later(nameof(WaitForResponse), AnswerSeconds);
    }

    public void WaitForResponse() => Screens.ShowResponsePopup();

    [Remote]
    public void ReplayConfirmationPopup()
    {
        if (!isLevelComplete || isLocalMultiplayer || Screens.ReplayConfirmationPopup.Active)
            return;
        Constant.LogDesignEvent("Multiplayer:Rematch:InviteReceived");
        // If both players have invited each other, both have already agreed.
        if (hasInvited)
            InvitePopupOkPressed();
        else
            Screens.ShowReplayConfirmationPopup();
    }

    public void InvitePopupOkPressed()
    {
        if (!isLevelComplete)
            return;
        if (!EntryFee.CanBePaid)
        {
            Constant.LogDesignEvent("Multiplayer:Rematch:Declined:NotEnoughCoins");
            Answer(false);
            Screens.ReplayConfirmationPopup.Active = false;
            Screens.NotEnoughCoins.Active = true;
            return;
        }
        // He mustn't pay for a match without an opponent.
        if (HasOpponentGone)
        {
            RematchDeclined();
            return;
        }
        if (!isLocalMultiplayer)
            Constant.LogDesignEvent("Multiplayer:Rematch:Accepted");
        Answer(true);
        startRematch();
    }

    public void InvitePopupCancelPressed()
    {
        Constant.LogDesignEvent("Multiplayer:Rematch:Declined");
        Answer(false);
        Screens.OnHomePressed();
    }

    void Answer(bool accepts) => CommonMethods.Call_RPC(View, nameof(IsRematch), Recipients.Others, accepts);

    /// <summary>Only an answer to this player's own invitation counts, since a yes costs coins.</summary>
    [Remote]
    public void IsRematch(bool accepted)
    {
        // A late "no" changes nothing. A late "yes" still counts; otherwise the other player would play alone.
        if (!hasInvited || !accepted && !IsPending(nameof(WaitForResponse)))
            return;
        hasInvited = false;
        Cancel(nameof(WaitForResponse));
        Constant.LogDesignEvent(accepted ? "Multiplayer:Rematch:InviteResponse:Yes" : "Multiplayer:Rematch:InviteResponse:No");
        if (accepted)
            startRematch();
        else
            RematchDeclined();
    }

    public void RematchDeclined()
    {
        // Disconnects first; otherwise the popup would offer to ask the opponent again.
        PhotonConnectionManager.instance!.DisableConnection();
        Screens.ShowResponsePopup();
    }

    public void startRematch()
    {
        Constant.LogDesignEvent(isLocalMultiplayer ? "Multiplayer:Bot:Rematch:Start" : "Multiplayer:Rematch:Start");
        EntryFee.PayForRematch();
        // The doors belong to the house, so they are still as the players left them.
        foreach (var door in World.FindAll<DoorManual>())
            if (door.isOpen)
                door.CloseDoor(TeacherOpening: true);
        var glue = TrapChoice.mtraps;
        // This match ends here, and with it this player's own invitation. If both
        // players have invited each other, the second "yes" therefore finds nobody who waits for it.
        InParents<Matches>()!.Begin().Follow(thiefsChild, glue);
    }

    /// Begins a match that follows another one: the two players know each other, and neither of them has to be looked for.
    void Follow(int child, bool[] glue)
    {
        isLevelRematch = true;
        thiefsChild = child;
        Prepare(isLocalMultiplayer);
        Screens.RematchAccepted(glue);
        // Against the bot, the match begins without the usual countdown,
        // because the player already knows his role, and the bot needs no time to lay traps.
        if (isLocalMultiplayer)
            Screens.gameModePopup.Get<GameModePopup>()!.Launch();
    }
}
