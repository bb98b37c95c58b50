using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The page after a level on which the next costume fills up. The cat game remembers a full one.</summary>
public class CostumeFillerManager : CostumeFiller
{
    protected override CharacterCostumeHandler Open()
    {
        Report("FillerScreen:Show");
        return Teacher.characterCostumeHandler;
    }

    protected override void Unlock(CostumeData costume)
    {
        base.Unlock(costume);
        PrefManager.SetCostumeData(costume.costumeNumber, 1);
    }
}
