using badStundent;
using static badStundent.InSchool;

/// <summary>The school's page that shows how much of the next costume the player has earned.</summary>
public class CostumeFillerManager : CostumeFiller
{
    protected override CharacterCostumeHandler Open()
    {
        Report("GamePlay:FillerScreen:Show");
        return Teacher.characterCostumeHandler;
    }

    public void Claim() => SchoolAds.Rewarded("FillerScreen", Reward, OnCostumeAdShown, mayWait: true);

    public void Decline()
    {
        Rhythm.Decline();
        Ui.lessons.CloseCostumeFiller();
    }

    void OnCostumeAdShown() => Report($"Bonkfest:GamePlay:FillerScreen:{selectedCostume!.costumeName}:Claim:rAdDisplayed");

    /// <summary>Makes the teacher wear the costume at once,
    /// because a player who has watched an ad for it wants to see it on her.</summary>
    void Reward()
    {
        var costume = selectedCostume!.costumeNumber;
        Hub.costumeManager!.CostumeRewardFillerGP(costume);
        Hub.costumeManager.Wear(costume);
        Ui.lessons.CloseCostumeFiller();
    }
}
