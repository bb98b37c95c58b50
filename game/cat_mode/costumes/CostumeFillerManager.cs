using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The page shown after a level, on which the next costume fills up.</summary>
public class CostumeFillerManager : CostumeFiller
{
    protected override CharacterCostumeHandler Open()
    {
        Report("FillerScreen:Show");
        return Teacher.characterCostumeHandler;
    }
}
