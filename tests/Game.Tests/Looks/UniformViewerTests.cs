namespace ZentrikFootball.Tests;

public sealed class UniformViewerTests : IDisposable
{
    readonly World world = new();
    readonly UniformViewer viewer;

    public UniformViewerTests()
    {
        GameStart.Prepare(world);
        viewer = new SceneObject("viewer").Add<UniformViewer>();
        viewer.uniformManager = PlayerModel.Build("model", null);
        viewer.playerModel_GO = viewer.uniformManager.SceneObject;
        viewer.uniformNameTxt = Text();
        viewer.uniformIndexTxt = Text();
        viewer.helmetNameTxt = Text();
        viewer.helmetIndexTxt = Text();
        viewer.jerseyNameTxt = Text();
        viewer.jerseyIndexTxt = Text();
        viewer.pantNameTxt = Text();
        viewer.pantIndexTxt = Text();
        viewer.LoadUniformSet(4, "AWAY");

        static Label Text() => Layout.Screen("labels").Text(0, 0, 100, "", TextStyle.Body);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Paging_goes_round_and_mixed_pieces_are_custom()
    {
        var count = viewer.currentUniformSet.GetNumberOfUniforms();
        Assert.Equal(("AWAY", $"(2/{count})"), (viewer.uniformNameTxt.Text, viewer.uniformIndexTxt.Text));
        viewer.LoadUniformSet(4, "no such uniform");
        Assert.Equal(0, viewer.currentUniformIndex);
        viewer.SetPrevUniform();
        Assert.Equal(count - 1, viewer.currentUniformIndex);
        viewer.SetNextUniform();
        var jersey = viewer.currentJerseyIndex;

        viewer.SetPrevJersey();
        Assert.Equal(("CUSTOM", "", 0), (viewer.uniformNameTxt.Text, viewer.uniformIndexTxt.Text, viewer.currentUniformIndex));
        Assert.NotEqual(jersey, viewer.currentJerseyIndex);

        viewer.SetUniform(0);
        Assert.Equal(("HOME", jersey), (viewer.uniformNameTxt.Text, viewer.currentJerseyIndex));
    }
}
