using ZentrikFootball;
using static ZentrikFootball.PlayerCharacteristic;

namespace Zentrik;

/// <summary>A snapshot of one player as a row of cells. Updating a cell does not change the player.</summary>
public sealed class PlayerEditorRow(PlayerCharacteristics pc) : GridRow
{
    public static readonly IReadOnlyList<PlayerAttribute> Columns =
    [
        .. ((PlayerCharacteristic[])
        [
            FIRST, LAST, SKIN, NUMBER, HEIGHT, WEIGHT, POS, SPEED, TLK_BRK, FUMBLE, CATCH, BLKING, THR_ACC, THR_PWR, KCK_ACC, KCK_PWR,
            BLK_BRK, TACKLE, FITNESS, AWARE, AGIL, COVER, HIT_PWR, ENDUR, DISCIPLINE, VISOR, SLEEVES, BANDS, WRAPS, AGE, POTENTIAL,
            YRS_CONTRACT, SALARY, PORTRAIT,
        ]).Select(PlayerAttribute.Of),
    ];

    readonly List<GridCell> cells = [.. Columns.Select(column => CreateCell(column, pc))];

    public PlayerCharacteristics Player { get; } = pc;

    public int CellCount => cells.Count;

    public GridCell CellAt(int i) => cells[i];

    public bool UpdateValueAt(int i, object? value) => cells[i].UpdateValue(value);

    public bool IsNumericValueAt(int col) => cells[col] is GridCellInt;

    static GridCell CreateCell(PlayerAttribute column, PlayerCharacteristics player) => column switch
    {
        { IsText: true } => new GridCellString(column.Name, column.Abbreviation, column.Format(player)),
        { Id: HEIGHT } => new GridCellHeight(column.Name, column.Abbreviation, player.GetHeight()),
        { Id: SALARY } => new GridCellCurrency(column.Name, column.Abbreviation, player.GetSalary()),
        _ => new GridCellInt(column.Name, column.Abbreviation, player[column.Id]),
    };
}
