/*
 * Plays the question dialogue inside a cutscene, then hides the inventory and reports the actor
 * event done.
 */
namespace Lantern.Graphs;

public sealed class ep7_parlour_actor_lord : Graph
{
    public ep7_parlour_actor_lord() => OnActor(Ask);

    async Chain Ask()
    {
        CutsceneStart();
        await PlayDialog("ep7_parlour_questions");
        ShowInventory(false);
        CutsceneEnd();
        DialogActorDone();
    }
}
