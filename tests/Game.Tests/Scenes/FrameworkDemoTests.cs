using Vanta;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class FrameworkDemoTests : IDisposable
{
    readonly GameSession session = new(new() { Scene = FrameworkDemo.SplashName });

    public FrameworkDemoTests() => session.Play("until Ready");

    public void Dispose()
    {
        session.Dispose();
        Assert.Empty(session.Errors);
    }

    [Fact]
    public void A_second_dialog_replaces_the_first_with_its_buttons()
    {
        session.Play("click Picture");
        ModalManager.YesNoModal("Second", "", ModalManager.CloseModal, Fail, picture: StadiumSet.All[0].previewImage);
        Assert.False(session.Shows("Cancel"));

        session.Play("click Yes\nuntil Ready\nclick Icon\nclick No\nuntil Answer: No");

        static void Fail() => Assert.Fail("The wrong button was pressed.");
    }

    [Fact]
    public void The_ring_closes_whole_while_it_opens_and_picks_the_button_under_the_pointer()
    {
        CircularMenuManager.OpenMenu(Vector3.Zero);
        session.Step(5);
        CircularMenuManager.CloseMenu();
        session.Step(30);
        Assert.Empty(session.World.Scenes.FindAll<CircularMenuButton>());

        CircularMenuManager.OpenMenu(Vector3.Zero);
        session.Play("wait 1\npoint 900 450\nuntil Ring: team 2");
        Assert.Empty(session.World.Scenes.FindAll<CircularMenuButton>());
    }

    [Theory]
    [InlineData("move 800 350")]
    [InlineData("move 900 450\nwait 0.05\nmove 800 450")]
    public void A_ring_button_stays_selected_when_the_pointer_has_just_left_a_button(string before)
    {
        CircularMenuManager.OpenMenu(Vector3.Zero);
        session.Play($"wait 1\n{before}\nwait 0.05\nmove 900 450\nwait 1\npoint 900 450\nwait 0.1");

        Assert.True(session.Shows("Ring: team 2"));
    }

    [Fact]
    public void A_belt_shrinks_to_its_handle_with_its_nested_belt_and_comes_back_to_its_size()
    {
        var belt = session.World.Scenes.FindFirst<ToolboxBelt>()!;
        session.Play("click tool #2\nclick tool #4\nclick tool #3");
        var size = belt.rectTransform!.Size;
        var tools = belt.SceneObject.AllInChildren<ToolboxButton>();
        Assert.Equal([false, false, true, true, false], tools.Select(tool => tool.isSelected || tool.isToggled));

        session.Play("click Tools\nwait 1");
        Assert.Empty(belt.SceneObject.AllInChildren<ToolboxButton>());
        session.Play("click Tools\nwait 1");
        Assert.Equal(size, belt.rectTransform.Size);
    }
}
