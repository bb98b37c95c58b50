/*
 * Builds the costume choice page and the costume filler page, and stores what the rest of the game
 * needs: the hidden room in the settings, the new CostumeManager in the hub, and the filler page
 * in the lessons.
 */
using badStundent;

namespace Content.School;

/// <summary>The school's pages for her costumes.</summary>
static class DressingRoom
{
    public static void Add(UIManager ui, badStundent.GameManager hub)
    {
        var room = ui.settings.characterSelectionPanel = ui.Object.Part("Dressing room").Hidden();
        var manager = hub.costumeManager = ui.Object.Add<badStundent.CostumeManager>();
        var leave = Call.To(manager, m => m.DisableCostumeSelectionPanel());
        CostumePages.Choice(manager, room, room.Part("Stage", SchoolOffers.Stage), SchoolTeacher.Figure(), leave);

        // Decline and Claim act on the same filler that the page is given.
        var filler = new CostumeFillerManager();
        ui.lessons.CostumeFillerTutorial = CostumePages.Filler(
            ui.canvas,
            filler,
            goOn: Call.To(ui.lessons, u => u.CloseCostumeFiller()),
            decline: Call.To(filler, f => f.Decline()),
            claim: Call.To(filler, f => f.Claim())
        );
    }
}
